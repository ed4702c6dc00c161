/** The ids of the text conversations that the user sees. For a moment there may be two screens with the same one. */
export const visibleConversationIds: string[] = [];
