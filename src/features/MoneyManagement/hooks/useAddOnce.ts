import { useCallback, useRef, useState } from "react";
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
	ids: string[];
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
 * is there, and wasn't when its review opened. Call `begin` then.
 */
export function useAddOnce<Input, Found extends { id: string }>(adding: Adding<Input, Found>) {
	const latest = useLatest(adding);
	const [note] = useState(() => noteOf<Input>(adding.noteName));
	const [left] = useState(note.read);
	/** Begun at the first review; "Try Again" opens one again, and an attempt may have arrived since. */
	const before = useRef(left && Promise.resolve(new Set(left.ids)));
	/** From then on a new list could hold the very one that is looked for. */
	const hasSent = useRef(Boolean(left));
	const begin = useCallback(() => {
		if (hasSent.current) return;
		before.current ??= latest.current.look().then((all) => new Set(all.map(({ id }) => id)));
		before.current.catch(() => {
			before.current = undefined;
		});
	}, []);

	const sendOnce = useSendOnce<Input>({
		async send(input) {
			const known = await before.current?.catch(() => undefined);
			hasSent.current = true;
			if (known) note.write({ input, ids: [...known] });
			return latest.current.send(input);
		},
		async wentThrough(input) {
			const known = await before.current;
			const found = (await latest.current.look()).filter((one) => latest.current.is(input, one));
			if (known) {
				const added = found.filter(({ id }) => !known.has(id));
				// Each answers for one attempt, and not for a later one.
				for (const { id } of added) known.add(id);
				return added.length > 0;
			}
			// Nobody knows which of these were there before.
			if (found.length) throw new Error("It can't be told apart from an earlier one");
			return false;
		},
		isSame: adding.isSame,
		lostBefore: left?.input,
		onSettled: () => void note.remove(),
	});
	return { begin, sendOnce };
}
