/*
 * Offers a button for each overlay and renders the overlay whose name is held in `open`. Since
 * that is a single value, at most one of them is open at a time, and their callbacks all lead to
 * `close`. The alert stands apart: it is opened by a function call and has no place in the state.
 */
import { useState } from 'react';
import { BottomTutorialOverlay } from '@/components/fixedNames/BottomTutorialOverlay';
import { Button } from '@/components/Button';
import { ConfirmToast } from '@/components/ConfirmToast';
import { CountryPicker } from '@/components/CountryPicker';
import { Dialog } from '@/components/Dialog';
import { Illustration } from '@/components/Illustration';
import { MessageModal } from '@/components/MessageModal';
import { NoNetworkModal } from '@/components/NoNetworkModal';
import { ProfileImgModal } from '@/components/ProfileImgModal';
import { Text } from '@/components/Text';
import { TooltipModal } from '@/components/TooltipModal';
import { t } from '@/foundation/i18n';
import { showToast } from '@/foundation/toast/toastState';
import { alert } from '@/platform/alert';
import { Section } from './Section';

/**
 * Each name is the button's text, its React key and the value that the overlays below compare with
 * `open`. Thanks to `as const`, a misspelt name in such a comparison does not compile.
 */
const MODALS = [
  'Dialog sheet',
  'ConfirmToast',
  'ConfirmToast danger',
  'MessageModal',
  'TooltipModal',
  'BottomTutorialOverlay',
  'ProfileImgModal',
  'CountryPicker',
  'NoNetworkModal',
] as const;

/**
 * Nothing is deleted. The destructive choice only shows a success toast, which falls back to the
 * general success text because no detail is passed; cancelling has no handler.
 */
function askToDelete() {
  alert(t('Alert:warning'), t('Alert:delete'), [
    { text: t('Alert:cancel'), style: 'cancel' },
    { text: t('healthRecords:delete'), style: 'destructive', onPress: () => showToast('success') },
  ]);
}

export function ModalSection() {
  // `undefined` means that no overlay is open, which is also the state at the start.
  const [open, setOpen] = useState<(typeof MODALS)[number]>();
  // Takes no arguments, so it fits callbacks of different kinds, and whatever an overlay hands
  // over, such as a picked country or image, is dropped.
  const close = () => setOpen(undefined);
  // One element used as the content of both the sheet and the tooltip.
  const words = (
    <Text h4 left>
      {t('Generic:noInternetMsg')}
    </Text>
  );

  // Most overlays stay mounted and are switched by `visible`. The last three are mounted only
  // while open, so their state starts afresh each time; `CountryPicker` gets no `visible` here, so
  // mounting alone opens it.
  return (
    <Section title="Modals">
      {MODALS.map((name) => (
        <Button key={name} white text={name} onPress={() => setOpen(name)} />
      ))}
      <Button white text="alert" onPress={askToDelete} />

      <Dialog sheet visible={open === 'Dialog sheet'} onDismiss={close}>
        {words}
      </Dialog>
      <ConfirmToast
        visible={open === 'ConfirmToast'}
        title={t('encounterScr:leave')}
        message={t('encounterScr:sureLeave')}
        onConfirm={close}
        onCancel={close}
      />
      <ConfirmToast
        visible={open === 'ConfirmToast danger'}
        danger
        noCancelButton
        message={t('Alert:deleteAll')}
        onConfirm={close}
      />
      <MessageModal
        visible={open === 'MessageModal'}
        image={<Illustration name="oops" />}
        title={t('Alert:warning')}
        content={t('Alert:delete')}
        acceptButton={t('healthRecords:delete')}
        acceptButtonAction={close}
        cancelButton={t('Alert:cancel')}
        cancelButtonAction={close}
      />
      <TooltipModal visible={open === 'TooltipModal'} tooltip={words} onHide={close} />
      <BottomTutorialOverlay
        visible={open === 'BottomTutorialOverlay'}
        title={t('loginScreen:help')}
        body={t('Generic:noInternetMsg')}
        onHide={close}
      />
      {open === 'ProfileImgModal' && <ProfileImgModal visible onHide={close} handleUploadImage={close} />}
      {open === 'CountryPicker' && <CountryPicker fetchLocationAction={close} />}
      {open === 'NoNetworkModal' && <NoNetworkModal visible setNoNetwork={close} />}
    </Section>
  );
}
