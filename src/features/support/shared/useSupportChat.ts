/*
 * Opens the questions or the conversations of the support chat. Both go through one function,
 * which first tells the chat who the user is and then shows the view.
 */
import { useOwnProfile } from '@/features/profiles/shared/useOwnProfile';
import { parseJson } from '@/foundation/format/parseJson';
import { t } from '@/foundation/i18n';
import { deviceStorage } from '@/foundation/storage/deviceStorage';
import { showToast } from '@/foundation/toast/toastState';
import { supportChat } from '@/platform/supportChat';
import type { SupportUser } from '@/platform/supportChat/types';
import type { Profile } from '@/records';

const faqOptions = { tags: ['premium'], filteredViewTitle: 'Tags' };
const conversationOptions = { tags: ['premium'], filteredViewTitle: 'Premium Support' };

/**
 * Stands in while the profile query has no data. A failed read becomes null before it is parsed.
 */
const storedProfile = async () => parseJson<Profile>(await deviceStorage.get('profile').catch(() => null));

/**
 * Names use `||`, so an empty name gets the substitute too, while a missing email or phone becomes
 * null.
 */
const supportUserOf = (profile?: Profile): SupportUser => ({
  firstName: profile?.firstName || 'Unregistered',
  lastName: profile?.lastName || 'User',
  email: profile?.user?.email ?? null,
  phone: profile?.user?.phoneNumber ?? null,
});

/** Opens the views of customer support, in the name of whoever uses the app at that moment. */
export function useSupportChat() {
  const { data: profile } = useOwnProfile();

  async function open(show: () => Promise<void>) {
    try {
      // Must finish before the view opens, or the view could appear under an earlier user. If it
      // fails, nothing is shown but the toast.
      await supportChat.setUser(supportUserOf(profile ?? (await storedProfile())));
      await show();
    } catch {
      showToast('error', t('Generic:error'));
    }
  }

  return {
    openFAQs: () => open(() => supportChat.showFAQs(faqOptions)),
    openChat: () => open(() => supportChat.showConversations(conversationOptions)),
  };
}
