import { createIcon } from '@component-factory/base/icon';
import lock from '@phosphor-icons/core/assets/light/lock-simple-light.svg';

/** In pieces between the lock's own lines: where two drawings overlap, neither is seen. */
const stroke =
  'M4.15 7.4L1.98 5.22a.6.6 0 0 1 .85-.85L5.85 7.4zM5.35 8.6L16.95 20.2h1.7L7.05 8.6zM18.15 21.4l2.12 2.12a.6.6 0 0 0 .85-.85L19.85 21.4z';

export const Lockstrikethrough = createIcon('Lockstrikethrough', 24, { outline: lock + stroke });
