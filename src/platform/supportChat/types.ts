/** The service through which people write to our support; it draws its screens itself. */
export interface SupportChat {
	signIn(person: { userId: string; userHash: string }): Promise<void>;
	signOut(): Promise<void>;
	/** Its first page, from which one finds everything else. */
	showHome(): Promise<void>;
	/** All conversations. */
	showMessages(): Promise<void>;
	showConversation(conversationId: string): Promise<void>;
	/** A message still to be sent, begun with this text. */
	showNewMessage(text: string): Promise<void>;
	event(name: string, details?: Record<string, unknown>): Promise<void>;
	/** Lets it show messages of its own over the app. Its own pushes it deals with by itself. */
	allowOwnMessages(): Promise<void>;
}
