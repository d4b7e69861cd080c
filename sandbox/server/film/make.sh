#!/bin/sh
# Makes all other files in this folder: a film of a ball on a pitch, which the sandbox shows as each broadcast.
cd "$(dirname "$0")" && ffmpeg -y -f lavfi -i "color=seagreen:320x180:12:24, drawbox=8:8:304:164:white:2,
  drawbox=159:8:2:164:white, drawbox=8:50:40:80:white:2, drawbox=272:50:40:80:white:2 [pitch];
  color=white:8x8:12:24 [ball]; [pitch][ball] overlay=156+140*sin(t):86+70*sin(1.7*t)" \
  -c:v libx264 -profile:v baseline -g 48 -sc_threshold 0 -hls_time 4 -hls_playlist_type vod -hls_segment_type fmp4 \
  -hls_fmp4_init_filename head.mp4 -hls_segment_filename part-%d.m4s match.m3u8 -frames:v 1 poster.png
