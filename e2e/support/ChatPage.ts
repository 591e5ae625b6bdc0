import type { Page, WebSocketRoute } from 'playwright-core';
import type { AppointmentId } from '@/records';
import { seededChannelUrl } from '../../backend/seeds/seedChats';
import type { Phone } from './Phone';

/** The chat page on one phone. */
export class ChatPage {
  constructor(readonly phone: Phone) {}

  /** Opens the seeded chat of this appointment. */
  async open(appointmentId: AppointmentId) {
    const params = { channelUrl: seededChannelUrl(appointmentId) };
    await this.phone.open('Home', {
      screen: 'Conversations',
      initial: false,
      params: { screen: 'RealTimeChat', initial: false, params },
    });
    return this;
  }

  field = () => this.phone.field(this.phone.t('chat:typeMessage'));
  rows = (text: string) => this.phone.page.getByRole('listitem').filter({ hasText: text, visible: true });
  ticks = (text: string, state: 'chat:sent' | 'chat:read') =>
    this.rows(text).getByRole('img', { name: this.phone.t(state), exact: true });

  async say(text: string) {
    await this.field().fill(text);
    await this.phone.press('chat:send');
  }

  async attach(
    kind: 'chat:file' | 'chat:picture' | 'chat:video',
    file: { name: string; mimeType: string; buffer: Buffer },
  ) {
    await this.phone.press('chat:attach');
    const chooser = this.phone.page.waitForEvent('filechooser');
    await this.phone.press(kind);
    await (await chooser).setFiles(file);
  }
}

/**
 * A connection between a phone and the chat, or another socket,
 * that the journey can cut and mend. Pass `before` to `openPhone`.
 */
export function chatWire(address = /\/dev\/chat$/) {
  let isCut = false;
  let cutsAt: string | undefined;
  const sockets: WebSocketRoute[] = [];
  function cut() {
    isCut = true;
    for (const socket of sockets.splice(0)) void socket.close();
  }
  return {
    before: (page: Page) =>
      page.routeWebSocket(address, (socket) => {
        if (isCut) return socket.close();
        sockets.push(socket);
        socket.connectToServer().onMessage((frame) => {
          if (cutsAt && frame.includes(cutsAt)) cut();
          else if (sockets.includes(socket)) socket.send(frame);
        });
      }),
    cut,
    /**
     * Cuts the connection as soon as the server sends this text back.
     * So the server has the message, and the phone gets no answer.
     */
    cutAt: (text: string) => void (cutsAt = text),
    mend() {
      isCut = false;
      cutsAt = undefined;
    },
  };
}
