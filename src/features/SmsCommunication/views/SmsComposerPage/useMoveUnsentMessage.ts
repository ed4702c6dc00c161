import { useRef } from "react";
import { moveUnsentText, readUnsentText } from "../Conversation/components/Chat/unsentTexts";
import { useUnsentPictures } from "../Conversation/components/Chat/useAttachmentsUpload";

interface RecipientConversation {
	id: string;
	/** What was unsent in it before the user chose this recipient. It stays there. */
	earlierText: string;
	earlierPictureIds: readonly string[];
}

/**
 * Returns a function to call with the conversation of each new recipient: it moves there what the user has typed and
 * attached for the previous one.
 */
export function useMoveUnsentMessage(): (conversationId: string) => void {
	const { changeEntries: changePictures, readEntries: readPictures } = useUnsentPictures();
	const conversationRef = useRef<RecipientConversation>(undefined);

	return (conversationId) => {
		const previousConversation = conversationRef.current;
		if (conversationId === previousConversation?.id) return;
		conversationRef.current = {
			id: conversationId,
			earlierText: readUnsentText(conversationId),
			earlierPictureIds: readPictures()
				.filter((picture) => picture.conversationId === conversationId)
				.map(({ file }) => file.uuid),
		};
		if (!previousConversation) return;
		const { id: previousId, earlierText, earlierPictureIds } = previousConversation;
		moveUnsentText({ fromId: previousId, toId: conversationId, earlierText });
		changePictures((pictures) =>
			pictures.map((picture) => {
				const isMoved =
					picture.conversationId === previousId && !earlierPictureIds.includes(picture.file.uuid);
				return isMoved ? { ...picture, conversationId } : picture;
			}),
		);
	};
}
