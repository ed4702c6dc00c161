import { browserStore } from "../browserStore";
import { outside } from "../outside";
import { createOncePerKey } from "./createOncePerKey";
import type { Category, Notice, NoticePermission, Notices, Press } from "./types";

/** A notification as shown in the notification centre. */
interface DisplayedNotice extends Pick<Notice, "id" | "title" | "body" | "data"> {
	/** A new value each time the notification is shown. */
	showing: string;
	remote: boolean;
	buttons: Category["actions"];
	isQuiet: boolean;
}

declare module "../outside" {
	interface Questions {
		"may the app show notices?": NoticePermission;
	}
	interface Reports {
		"notice shown": DisplayedNotice;
		/** All that are in the notification centre, oldest first, after each change. */
		"notices on display": DisplayedNotice[];
		"badge changed": number;
	}
	interface Events {
		/** The phone itself shows a notification, for a pushed message. */
		"notice from afar": Pick<Notice, "id" | "title" | "body" | "data">;
		/**
		 * `button` if one of its buttons was pressed. With `isClosed` the press starts the closed app. `at` is the
		 * time of the press in milliseconds, which iPhones give.
		 */
		"notice pressed": { id: string; button?: string; isClosed?: boolean; at?: number };
	}
}

/** The notification centre and the last press outlive a reload, as on a phone. */
const store = browserStore("notices:");
const readDisplayedNotices = (): DisplayedNotice[] => JSON.parse(store.read("displayed") ?? "[]");
const setDisplayedNotices = (all: DisplayedNotice[]) => {
	store.write("displayed", JSON.stringify(all));
	outside.report("notices on display", all);
};
const otherDisplayedNotices = (id: string) =>
	readDisplayedNotices().filter((notice) => notice.id !== id);
const displayNotice = (notice: DisplayedNotice) => {
	setDisplayedNotices([...otherDisplayedNotices(notice.id), notice]);
	outside.report("notice shown", notice);
};

const askPermission = () =>
	outside.ask("may the app show notices?", { status: "granted", settings: {} });

let categories: Category[] = [];
let pressListener: ((press: Press) => unknown) | undefined;
const handleOnce = createOncePerKey();

interface LastPress {
	press: Press;
	showing: string;
	at?: number;
}
const handlePress = ({ press, showing, at }: LastPress) => {
	store.remove("last press");
	const key = `${press.notification.id} ${showing} ${press.pressAction?.id}`;
	const pressedAt = at === undefined ? undefined : new Date(at);
	return handleOnce(key, () => pressListener?.({ ...press, at: pressedAt }));
};

outside.listen("notice from afar", (notice) =>
	displayNotice({
		...notice,
		showing: crypto.randomUUID(),
		remote: true,
		buttons: [],
		isQuiet: false,
	}),
);
outside.listen("notice pressed", async ({ id, button, isClosed, at }) => {
	const notice = readDisplayedNotices().find((displayed) => displayed.id === id);
	if (!notice) throw new Error(`No notice ${id} is on display`);
	const { title, body, data, remote, showing } = notice;
	const lastPress: LastPress = {
		press: {
			notification: { id, title, body, data, remote },
			pressAction: button ? { id: button } : undefined,
		},
		showing,
		at,
	};
	setDisplayedNotices(otherDisplayedNotices(id));
	store.write("last press", JSON.stringify(lastPress));
	if (isClosed) return globalThis.location?.reload();
	await handlePress(lastPress);
});

export const notices: Notices = {
	setCategories: async (newCategories) => {
		categories = newCategories;
	},
	setChannel: async () => undefined,
	async show({ id, title, body, data, category, isQuiet = false }) {
		const buttons = categories.find(({ id }) => id === category)?.actions ?? [];
		displayNotice({
			id,
			title,
			body,
			data,
			showing: crypto.randomUUID(),
			remote: false,
			buttons,
			isQuiet,
		});
		return id;
	},
	remove: async (id) => setDisplayedNotices(otherDisplayedNotices(id)),
	removeAll: async () => setDisplayedNotices([]),
	setBadge: async (count) => outside.report("badge changed", count),
	onPress(newListener) {
		pressListener = newListener;
		const storedPress = store.read("last press");
		if (storedPress) void handlePress(JSON.parse(storedPress));
	},
	permission: askPermission,
	requestPermission: askPermission,
};

export type { Category, Channel, NoticePermission, Press } from "./types";
