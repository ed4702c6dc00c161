import { useCallback, useRef, useState } from "react";
import { notSent } from "@/hooks/useSaveOnce";
import { insist } from "@/utils/sentOnce";
import { signedInOwner, storage, PAYMENT_UNDER_WAY_PREFIX as UNDER_WAY } from "@/utils/storage";
import { useLatest } from "@/utils/useLatest";
import { useSendOnce } from "./useSendOnce";

interface Adding<Input, Found extends { id: string }> {
	/** Fails as a form's save does. */
	send: (input: Input) => Promise<unknown>;
	/** All among which a new one would be, as the service itself knows them now. */
	look: () => Promise<readonly Found[]>;
	/** Whether that may be what was asked for. */
	is: (input: Input, found: Found) => boolean;
	/** What has to agree for a second attempt to be the first one again. */
	isSame?: (one: Input, other: Input) => boolean;
	/** Under this name the phone notes an attempt while nobody knows what became of it, and the app may end. */
	noteName?: string;
}

interface Note<Input> {
	input: Input;
	/** What was there before. */
	ids: readonly string[];
	/** By the phone's clock, in milliseconds. */
	sentAt: number;
}

/** Each person's own. */
function noteOf<Input>(name: string | undefined) {
	const owner = signedInOwner();
	const key = name && owner && [UNDER_WAY, owner.accountId, owner.userId, name].join(":");
	return {
		read: () => (key ? storage.readObject<Note<Input>>(key) : undefined),
		/** Throws when the phone can't keep it: then nothing may be sent. */
		write: (note: Note<Input>) => key && storage.write(key, { ...note }),
		remove: () => key && storage.remove(key),
	};
}

/**
 * Adds something exactly once. Whether it was added though the answer got lost the service's list tells: it
 * is there, and wasn't when its review opened. Call `begin` then. Nothing is sent before that list is known.
 */
export function useAddOnce<Input, Found extends { id: string }>(adding: Adding<Input, Found>) {
	const latest = useLatest(adding);
	const [note] = useState(() => noteOf<Input>(adding.noteName));
	const [left] = useState(note.read);
	/** What was there before; while nobody knows what became of an attempt, before that one. */
	const before = useRef(left && Promise.resolve<readonly string[]>(left.ids));
	const isOpen = useRef(Boolean(left));
	const listBefore = useCallback(() => {
		if (before.current) return before.current;
		const asked = insist(async () => (await latest.current.look()).map(({ id }) => id));
		before.current = asked;
		asked.catch(() => {
			if (before.current === asked) before.current = undefined;
		});
		return asked;
	}, []);
	const begin = useCallback(() => {
		if (!isOpen.current) before.current = undefined;
		void listBefore().catch(() => undefined);
	}, [listBefore]);

	const sendOnce = useSendOnce<Input>({
		async prepare(input) {
			const ids = await listBefore().catch((error) => {
				throw notSent(error);
			});
			note.write({ input, ids, sentAt: Date.now() });
			isOpen.current = true;
		},
		send: adding.send,
		async wentThrough(input) {
			const ids = await listBefore();
			const found = await latest.current.look();
			return found.some((one) => !ids.includes(one.id) && latest.current.is(input, one));
		},
		isSame: adding.isSame,
		lostBefore: left,
		onSettled() {
			note.remove();
			isOpen.current = false;
			before.current = undefined;
		},
	});
	return { begin, sendOnce };
}
