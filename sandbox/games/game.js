import { CHOICES } from '../world/games/rules.js';
import { drawStage } from './draw-stage.js';
import { element, pause } from './elements.js';
import { flightStage } from './flight-stage.js';
import { stakeForm } from './stake-form.js';

const POLL_PAUSE_MS = 250;
const NEXT_ROUND_DELAY_MS = 4000;

/** Returns a random id. `randomUUID` isn't available, because phones load this page over plain http. */
const newId = () =>
  Array.from(crypto.getRandomValues(new Uint32Array(4)), (part) => part.toString(16).padStart(8, '0')).join(
    '',
  );

/** Creates the view of a game. Guests can't bet. They only watch example rounds, which start automatically. */
export function gameView({ isFlight, header, texts, write, least, rounds, running, isGuest, onRound }) {
  let round;
  /**
   * The bet that was sent but has no response yet. If the player presses "Play" again, this bet is sent again with the
   * same id, so that the server doesn't take a second one.
   */
  let order;
  const isFlying = () => round?.status === 'CURRENT';
  const offer = (odds) => {
    if (isFlying()) form.button.textContent = texts.take(write(Math.round(round.stake * odds)));
  };

  const stage = isFlight ? flightStage(offer) : drawStage();
  const message = element('p', { role: 'status' });
  const form = stakeForm({
    texts,
    least,
    hasChoice: !isFlight,
    onChoice: (choice) => stage.mark?.(choice),
    onSend: send,
  });
  const view = element('section', {}, header, stage.node, message, ...(isGuest ? [] : [form.node]));

  const say = (text, status = '') => {
    // Set the text only if it has changed, because screen readers read it again each time.
    if (message.textContent !== text) message.textContent = text;
    message.dataset.status = status;
  };

  function update(next) {
    if (next.refusal) {
      round = undefined;
      say(texts.refusals[next.refusal]?.(write(least)) ?? texts.noAnswer, 'LOST');
    } else {
      round = next;
      stage.show(round);
      if (isGuest) say(texts.guest);
      else if (isFlying()) say(texts.flying);
      else if (round.status === 'WON') say(texts.won(write(round.amount)), 'WON');
      else say(isFlight ? texts.flownOff : texts.missed(round.number), 'LOST');
    }
    form.fields.disabled = isFlying();
    if (!isFlying()) form.button.textContent = texts.play;
    onRound(isFlying());
  }

  async function follow() {
    const id = round?.id;
    const isOn = () => isFlying() && round.id === id;
    while (isOn()) {
      await pause(POLL_PAUSE_MS);
      if (!view.isConnected) return;
      const next = await rounds.follow(id).catch(() => undefined);
      // Ignore a response that arrives after the player has ended the round.
      if (next && isOn()) update(next);
    }
  }

  async function send() {
    const wasFlying = isFlying();
    form.button.disabled = true;
    if (!wasFlying) order ??= { id: newId(), ...form.read() };
    form.fields.disabled = true;
    try {
      update(await (wasFlying ? rounds.take(round.id) : rounds.play(order)));
      order = undefined;
    } catch {
      say(texts.noAnswer, 'LOST');
    }
    form.button.disabled = false;
    if (!wasFlying) await follow();
  }

  async function watch() {
    do {
      update(await rounds.play({ id: newId(), stake: least, choice: isFlight ? undefined : CHOICES[0] }));
      await follow();
      await pause(NEXT_ROUND_DELAY_MS);
    } while (view.isConnected);
  }

  if (isGuest) {
    void watch();
  } else {
    say(isFlight ? texts.flightRules : texts.drawRules);
    if (!isFlight) stage.mark(CHOICES[0]);
  }
  if (running) {
    update(running);
    void follow();
  }
  return view;
}
