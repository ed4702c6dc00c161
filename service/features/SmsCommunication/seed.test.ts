import { businessNamed } from "../../core/business";

it("a sample text links to a record of its conversation's client", () => {
	const business = businessNamed("texts");
	business.reset();
	const { db } = business;
	const linkedMessages = db
		.all("TextMessage")
		.filter(({ linkableWorkObjectId }) => linkableWorkObjectId);
	expect(linkedMessages).not.toEqual([]);
	for (const { conversationId, linkableWorkObjectId } of linkedMessages)
		expect(db.get(linkableWorkObjectId)?.clientId).toBe(
			db.getOrThrow("Conversation", conversationId).clientId,
		);
});
