import { RateApp } from '@/account/surveys/RateApp';
import { registerPanelContents } from '@/ui/overlays/panel';
import { DownloadNewVersion } from './update/DownloadNewVersion';

/** What features show in the bottom panel. */
export const registerPanels = () => registerPanelContents({ RateApp, DownloadNewVersion });
