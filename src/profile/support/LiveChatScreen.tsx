import { selectConfig } from '@/core/config';
import { useAppSelector } from '@/core/store';
import { TitledPage } from '../page/TitledPage';
import { PartnerPage } from './PartnerPage';

/** The chat with support, which is a web page of the chat service. */
export const LiveChatScreen = () => {
  const { LIVECHAT_URL, LIVECHAT_LICENCE } = useAppSelector(selectConfig);
  const licence = encodeURIComponent(LIVECHAT_LICENCE);
  const uri = `${LIVECHAT_URL}/customer/action/open_chat?license_id=${licence}`;
  return (
    <TitledPage title="live-support">{!!LIVECHAT_URL && <PartnerPage uri={uri} hasLoader />}</TitledPage>
  );
};
