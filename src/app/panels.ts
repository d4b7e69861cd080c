import { Authorize } from '@/account/sign-in/Authorize';
import { RateApp } from '@/account/surveys/RateApp';
import { ShareEvent } from '@/event-screen/share/ShareEvent';
import { HeadToHeadPanel } from '@/event-screen/widgets/HeadToHeadPanel';
import { registerPanelContents } from '@/ui/overlays/panel';
import { DownloadNewVersion } from './update/DownloadNewVersion';

/** What features show in the bottom panel. */
export const registerPanels = () =>
  registerPanelContents({ Authorize, RateApp, DownloadNewVersion, HeadToHeadPanel, ShareEvent });
