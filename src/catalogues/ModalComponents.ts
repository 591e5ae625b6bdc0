/** The modals of the instant room, the chats and the voice call. None of these features is built yet. */
export {};
