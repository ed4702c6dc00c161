/*
 * Runs a client with an in-memory cache against a stubbed answer of 400 users, and compares the
 * list lengths that a watcher sees with those the cache holds. Each `watch` call builds its own
 * client, so the cases share no cache.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { waitFor } from "@testing-library/react-native";
import { of } from "rxjs";
import { createFirstRowsLink } from "./firstRowsLink";

const query = gql`{ users { nodes { id } } }`;
const nodes = Array.from({ length: 400 }, (_, id) => ({ __typename: "User", id }));
const users = { __typename: "UserConnection", nodes };

function watch() {
	const client = new ApolloClient({
		cache: new InMemoryCache(),
		link: createFirstRowsLink().concat(new ApolloLink(() => of({ data: { users } }))),
	});
	const list = client.watchQuery<{ users: typeof users }>({
		query,
		fetchPolicy: "cache-and-network",
		context: { longList: "users" },
	});
	const shown: number[] = [];
	let leave = () => {};
	// The executor runs synchronously, so `leave` is already the real unsubscribe when `watch`
	// returns it.
	const begun = new Promise<void>((resolve) => {
		const watching = list.subscribe(({ data }) => {
			const length = data?.users?.nodes?.length;
			if (!length) return;
			shown.push(length);
			resolve();
		});
		leave = () => watching.unsubscribe();
	});
	const held = () => client.readQuery<{ users: typeof users }>({ query })?.users.nodes.length;
	return { client, list, shown, begun, leave, held };
}

test("the first rows of a long list come before the rest, and fetched anew it stays whole", async () => {
	const { list, shown } = watch();
	await waitFor(() => expect(shown).toEqual([25, 250, 400]));
	await list.refetch();
	// Skips the 25 and 250 of the first load: a refetch that showed 25 rows again would make the
	// minimum 25.
	expect(Math.min(...shown.slice(2))).toBe(400);
});

test("closing the screen in between leaves the whole list in the cache, except after a logout", async () => {
	const stayed = watch();
	await stayed.begun;
	expect(stayed.held()).toBe(25);
	stayed.leave();
	// Nothing is awaited after leaving, so the remaining 375 rows must reach the cache during the
	// unsubscribe itself.
	expect(stayed.held()).toBe(400);

	const signedOut = watch();
	await signedOut.begun;
	// Empties the cache while the query is still watched, so leaving must not write the old user's
	// rows back.
	await signedOut.client.clearStore();
	signedOut.leave();
	expect(signedOut.held()).toBeUndefined();
});
