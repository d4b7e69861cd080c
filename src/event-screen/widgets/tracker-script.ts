import { writeWidgetCall } from './widget-page';

export const TRACKER_ID = 'live-match-tracker-widget';

const options = {
  disablePitch: false,
  scoreboardLargeJerseys: false,
  expanded: false,
  layout: 'single',
  momentum: 'compact',
  scoreboard: 'compact',
  collapseTo: 'disable',
  tabsPosition: 'bottom',
  detailedScoreboard: 'disable',
  activeSwitcher: 'momentum',
};

/**
 * A script for the web page with the live tracker, an animation of the match. As soon as the animation is visible, the
 * script sends its height to the app.
 */
const MEASURE = `(function () {
  var measure = function () {
    var timer = setInterval(function () {
      var tracker = document.querySelector('#${TRACKER_ID} > :first-child > :first-child');
      if (!tracker || !tracker.scrollHeight) return;
      clearInterval(timer);
      window.ReactNativeWebView.postMessage(String(tracker.scrollHeight));
    }, 100);
  };
  if (document.readyState === 'complete') measure();
  else window.addEventListener('load', measure);
})();`;

/**
 * Returns a script that adds the live tracker, an animation of the match, to a web page. The app runs the script twice,
 * before and after the page has loaded, because phones sometimes skip one of the two runs.
 */
export const writeTrackerScript = (matchId?: string) => {
  const call = writeWidgetCall({ containerId: TRACKER_ID, name: 'match.lmtPlus', matchId, options });
  return call && `${call}\n${MEASURE}`;
};
