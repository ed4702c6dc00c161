import { businessNamed } from "../../core/business";

it("a sample text links to a record of its conversation's client", () => {
	const shop = businessNamed("texts");
	shop.reset();
	const { db } = shop;
	const linked = db.all("TextMessage").filter((text) => text.linkableWorkObjectId);
	expect(linked).not.toEqual([]);
	for (const { conversationId, linkableWorkObjectId } of linked)
		expect(db.get(linkableWorkObjectId)?.clientId).toBe(
			db.getOrThrow("Conversation", conversationId).clientId,
		);
});
