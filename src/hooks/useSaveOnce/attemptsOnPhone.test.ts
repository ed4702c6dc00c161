import { FormSubmitErrorType } from "@/tessaline";
import { SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { attemptsOnPhone } from "./attempts";
import { createSaveOnce } from "./createSaveOnce";

const noAnswer = { errorType: FormSubmitErrorType.NetworkError, networkErrors: "Failed to fetch" };
class Earlier extends Error {}

interface Order {
	to: string;
	birthday: string;
}

test("what was ordered before the app ended is told, and only another press orders it again", async () => {
	storage.write(SESSION_STORAGE_KEY, { accountId: "12", userId: "34" });
	// Ben has had a card for years.
	const cards = [{ id: "1", to: "ben" }];
	const line = { isDead: false };
	const start = () => {
		const saveOnce = createSaveOnce(attemptsOnPhone<Order>("card", ({ to }) => ({ to })));
		const look = async () => {
			if (line.isDead) throw noAnswer;
			return [...cards];
		};
		return (to: string) =>
			saveOnce<Order, unknown>(
				{
					async save(order) {
						cards.push({ id: String(cards.length + 1), to: order.to });
						line.isDead = cards.length === 2;
						if (line.isDead) throw noAnswer;
						return true;
					},
					listBefore: async () => (await look()).map(({ id }) => id),
					findSaved: async (order, _, before) =>
						(await look()).find((card) => card.to === order.to && !before.includes(card.id)),
					tellEarlier: () => new Earlier(),
				},
				{ to, birthday: "1990-03-01" },
			);
	};
	await expect(start()("ben")).rejects.toThrow();
	expect(cards).toHaveLength(2);
	expect(storage.getAllKeys().map(storage.readString).join()).not.toContain("1990-03");

	line.isDead = false;
	const press = start();
	await expect(press("ben")).rejects.toBeInstanceOf(Earlier);
	expect(cards).toHaveLength(2);
	await press("ben");
	expect(cards).toHaveLength(3);
	await start()("ben");
	expect(cards).toHaveLength(4);
});
