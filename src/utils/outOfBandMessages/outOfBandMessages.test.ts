import { outside } from "@/platform/outside";
import { EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING, storage } from "@/utils/storage";
import { OutOfBandMessage, OutOfBandMessageList } from "./index";

const at = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
const receive = (payload: unknown) =>
	OutOfBandMessage.handleOutOfBandMessage({
		data: { json: typeof payload === "string" ? payload : JSON.stringify(payload) },
	});
const message = (id: string, from: number, to: number, more = {}) =>
	receive({ data: { id, message: id, startAt: at(from), endAt: at(to), ...more } });
function ids() {
	const all = [];
	for (let node = new OutOfBandMessageList().head; node; node = node.next)
		all.push(node.data.data.id);
	return all;
}
const active = (hours = 0) =>
	new OutOfBandMessageList().findActiveMessage(Date.now() + hours * 3_600_000)?.data.data.id;

beforeEach(() => storage.remove(EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING));

test("messages are sorted by start, stored once, and the active one that began last shows", () => {
	message("later", 2, 4);
	message("outage", -3, 5);
	message("sale", -1, 1);
	message("outage", -2, 5);
	expect(ids()).toEqual(["outage", "sale", "later"]);
	expect([active(), active(1.5), active(3), active(4.5), active(6)]).toEqual([
		"sale",
		"outage",
		"later",
		"outage",
		undefined,
	]);

	receive({ action: "delete", data: { id: "sale" } });
	receive({ action: "delete", data: { id: "unknown" } });
	expect(ids()).toEqual(["outage", "later"]);
	receive({ action: "delete", data: { id: "outage" } });
	receive({ action: "delete", data: { id: "later" } });
	expect(storage.readString(EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING)).toBeUndefined();
});

test.each([
	["text that isn't JSON", "{half"],
	["no data", { action: "add" }],
	["an unreadable start", { data: { id: "x", message: "x", startAt: "tomorrow" } }],
])("%s is refused and hides no other message", (_, payload) => {
	message("outage", -1, 1);
	outside.reset();
	receive(payload);
	expect(outside.reported("error")).toHaveLength(1);
	expect(ids()).toEqual(["outage"]);
	expect(active()).toBe("outage");
});

test("a message for other accounts isn't for this one", () => {
	message("everybody", -2, 1);
	message("others", -1, 1, { accountIds: ["7"] });
	message("mine", -3, 1, { accountIds: [12, "7"] });
	const list = new OutOfBandMessageList();
	list.pruneMessagesNotMatchingAccountId("12");
	expect(list.findActiveMessage()?.data.data.id).toBe("everybody");
	expect(list.findById("others")).toBeNull();
	expect(ids()).toEqual(["mine", "everybody", "others"]);
});
