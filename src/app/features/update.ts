import { DownloadNewVersion } from '@/app/update/DownloadNewVersion';
import { panelPlaces } from '@/ui/overlays/panel';

export const fillForUpdate = () => {
  panelPlaces.DownloadNewVersion.fill(DownloadNewVersion);
};
