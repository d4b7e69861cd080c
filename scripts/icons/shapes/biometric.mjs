import { face, fingerprint } from '../motifs/signs.mjs';

export default {
  FaceId: [32, 32, [face(32), 'Content.Primary']],
  TouchId: [32, 32, [fingerprint(32), 'Content.Primary']],
};
