import { EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING, storage } from "@/utils/storage";

export interface OutOfBandPayload {
	/** "delete" removes the stored message. */
	action?: string;
	data: {
		id: string;
		/** May contain the tags `b`, `s` and `a`. */
		message: string;
		startAt: string;
		endAt?: string;
		dismissable?: boolean;
		/** If empty, all accounts see the message. */
		accountIds?: string[];
	};
}

interface Node {
	data: OutOfBandPayload;
	next: Node | null;
}

const startOf = ({ data }: Node) => Date.parse(data.data.startAt);

/** The stored messages, sorted by start date. Changes stay in memory until `writeToStorage`. */
export class OutOfBandMessageList {
	head: Node | null = storage.readObject<Node>(EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING) ?? null;

	private *nodes(): Generator<Node> {
		for (let node = this.head; node; node = node.next) yield node;
	}

	private find(isMatch: (node: Node) => boolean): Node | null {
		for (const node of this.nodes()) {
			if (isMatch(node)) return node;
		}
		return null;
	}

	findById(id: string): Node | null {
		return this.find(({ data }) => data.data.id === id);
	}

	findNodePreviousToTarget(id: string): Node | null {
		return this.find(({ next }) => next?.data.data.id === id);
	}

	deleteFromList(id: string): void {
		const node = this.findById(id);
		const previous = this.findNodePreviousToTarget(id);
		if (previous) previous.next = node?.next ?? null;
		else if (node) this.head = node.next;
	}

	/** Replaces a message with the same id. */
	addToList(payload: OutOfBandPayload): void {
		this.deleteFromList(payload.data.id);
		const node: Node = { data: payload, next: null };
		const isEarlier = (other: Node | null) => other && startOf(other) < startOf(node);
		if (!isEarlier(this.head)) {
			node.next = this.head;
			this.head = node;
			return;
		}
		const previous = this.find(({ next }) => !isEarlier(next)) as Node;
		node.next = previous.next;
		previous.next = node;
	}

	/** The latest-starting message that has begun and not yet ended. */
	findActiveMessage(now = Date.now()): Node | null {
		let activeNode: Node | null = null;
		for (const node of this.nodes()) {
			const hasBegun = startOf(node) < now;
			if (!hasBegun) break;
			const hasEnded = Date.parse(node.data.data.endAt ?? "") < now;
			if (!hasEnded) activeNode = node;
		}
		return activeNode;
	}

	pruneMessagesNotMatchingAccountId(accountId: string): void {
		for (const { data } of [...this.nodes()]) {
			const { id, accountIds = [] } = data.data;
			const isForAllAccounts = accountIds.length === 0;
			const isForThisAccount = accountIds.map(String).includes(accountId);
			if (!isForAllAccounts && !isForThisAccount) this.deleteFromList(id);
		}
	}

	writeToStorage(): void {
		if (this.head) storage.write(EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING, this.head);
		else storage.remove(EVENT_TYPE_OUT_OF_BAND_MOBILE_MESSAGING);
	}
}
