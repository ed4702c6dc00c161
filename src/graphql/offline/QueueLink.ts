import { ApolloLink } from "@apollo/client";
import { Observable } from "rxjs";

/** Holds operations while it is closed, and forwards them in their original order when it opens. */
export class QueueLink extends ApolloLink {
	private isOpen = true;
	private readonly heldOperations = new Set<() => void>();

	open(): void {
		this.isOpen = true;
		const operations = [...this.heldOperations];
		this.heldOperations.clear();
		for (const sendOperation of operations) sendOperation();
	}

	close(): void {
		this.isOpen = false;
	}

	override request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
		return new Observable<ApolloLink.Result>((observer) => {
			const sendOperation = () => {
				observer.add(forward(operation).subscribe(observer));
			};
			if (this.isOpen) return sendOperation();
			this.heldOperations.add(sendOperation);
			return () => this.heldOperations.delete(sendOperation);
		});
	}
}
