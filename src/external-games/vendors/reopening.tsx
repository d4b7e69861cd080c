import { type ComponentType, createContext, useReducer } from 'react';

/** How often the game has opened again on its screen, and a function that opens it again. */
export const ReopenContext = createContext<readonly [repeats: number, reopen: () => void]>([0, () => {}]);

/**
 * Lets a game open again as if the user had left its screen and returned. It then requests a new token, because many
 * tokens only work once.
 */
export const withReopening = <Props extends object>(Game: ComponentType<Props>) =>
  function Reopening(props: Props) {
    const reopening = useReducer((count: number) => count + 1, 0);
    return (
      <ReopenContext value={reopening}>
        <Game key={reopening[0]} {...props} />
      </ReopenContext>
    );
  };
