/** The service through which users write to support. It draws its own screens. */
export interface SupportChat {
	signIn(person: { userId: string; userHash: string }): Promise<void>;
	signOut(): Promise<void>;
	/** Opens its home screen. */
	showHome(): Promise<void>;
	/** Opens the list of all conversations. */
	showMessages(): Promise<void>;
	showConversation(conversationId: string): Promise<void>;
	/** Opens a new message that starts with this text. */
	showNewMessage(text: string): Promise<void>;
	event(name: string, details?: Record<string, unknown>): Promise<void>;
	/** Lets the chat show its own messages over the app. It handles its own push messages itself. */
	allowOwnMessages(): Promise<void>;
}
