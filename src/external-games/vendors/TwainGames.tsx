import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import {
  selectAccountId,
  selectAccountUser,
  selectFetchTwainGamesTokenRequest,
  selectTwainGamesToken,
} from '@/account/provider/selectors';
import { accountProviderActions } from '@/account/provider/slice';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { FullScreenLoader } from '@/ui/loaders';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { GameError } from './GameError';
import { InlineGames } from './InlineGames';
import { TWAIN_SPORT_PAGE, writeTwainSportScript } from './page-scripts';
import { withReopening } from './reopening';
import { useLaunchGate, useTokenRequest } from './useLaunchGate';

const useScript = () => {
  const token = useAppSelector((state) => selectTwainGamesToken(state)?.token);
  const language = useInject(ILocalizationServiceTid).currentLocale;
  const theme = useInject(ISubThemeServiceTid).currentSubThemeSettled === 'DARK' ? 'dark' : 'light';
  // Keep the same script when the component re-renders. A new script would contain a different time, and a different
  // script restarts the game.
  return useMemo(() => {
    const { TWAIN_GAMES_CLIENT_URL: clientUrl, TWAIN_GAMES_API_URL: apiUrl } = globalConfig;
    const { TWAIN_GAMES_WS_URL: wsUrl, TWAIN_GAMES_PARTNER_CODE: partnerCode } = globalConfig;
    const launch = { apiUrl, wsUrl, partnerCode, token, language, theme, now: new Date() } as const;
    return clientUrl && writeTwainSportScript({ clientUrl, ...launch });
  }, [token, language, theme]);
};

/** Shows the games of the company Twain Sport. Requests a new token for the user each time this screen opens. */
const Games = observer(() => {
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(selectAccountId);
  // Select only the id, because the user object changes whenever the profile is loaded again.
  const userId = useAppSelector((state) => selectAccountUser(state)?.id);
  const isRunning = useAppSelector(selectFetchTwainGamesTokenRequest).loading;
  const isDue = useTokenRequest(accountId && `${accountId} ${userId}`, () => {
    if (accountId) dispatch(accountProviderActions.getTwainGamesToken({ accountId }));
  });
  const isOpen = useLaunchGate(isRunning || isDue);
  const script = useScript();
  if (!isOpen) return <FullScreenLoader />;
  if (!script) return <GameError />;
  return <InlineGames html={TWAIN_SPORT_PAGE} script={script} />;
});

export const TwainGames = withReopening(Games);
