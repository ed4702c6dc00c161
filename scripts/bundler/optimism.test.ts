import type { InMemoryCache } from "@apollo/client";

/** Two caches: one with the app's memoisation, and one with the package's. */
function bothKinds() {
	const load = () => {
		const { InMemoryCache: Cache, gql } = require("@apollo/client");
		const merge = true;
		const typePolicies = { Person: { fields: { pay: { merge } } } };
		return { cache: new Cache({ typePolicies }) as InMemoryCache, gql };
	};
	const found: ReturnType<typeof load>[] = [];
	jest.isolateModules(() => {
		// The app's cache module patches how caches record what was read.
		require("@/graphql/cache/createInMemoryCache").createInMemoryCache();
		found.push(load());
	});
	jest.isolateModules(() => {
		jest.doMock("optimism", () => jest.requireActual("../../node_modules/optimism"));
		found.push(load());
		jest.dontMock("optimism");
	});
	return found;
}

/** Random numbers that are the same in each run. */
function dice(seed: number) {
	let state = seed;
	return (sides: number) => {
		state = (state * 48271) % 2147483647;
		return state % sides;
	};
}

type Change = (
	cache: Pick<
		InMemoryCache,
		"writeQuery" | "evict" | "modify" | "gc" | "recordOptimisticTransaction" | "removeOptimistic"
	>,
) => void;

test("watchers and reads get the same results as with the package, after any changes in any order", () => {
	const kinds = bothKinds();
	const { gql } = kinds[0] ?? {};
	const team = gql`{ team { id name boss { id name } pay { hour } } lead { id pay { hour } } }`;
	const person = gql`query Person($id: ID) { person(id: $id) { id name boss { id pay { hour } } } }`;
	const questions = [
		{ query: team, optimistic: false },
		{ query: team, optimistic: true },
		...["0", "1", "2"].map((id) => ({ query: person, variables: { id }, optimistic: true })),
	].map((question) => ({ ...question, returnPartialData: true }));

	let told = 0;
	for (let seed = 1; seed <= 15; seed++) {
		const roll = dice(seed);
		const heard = kinds.map(({ cache }) => {
			void cache.reset({ discardWatches: true });
			const news: unknown[] = [];
			questions.forEach((question, at) => {
				cache.watch({ ...question, callback: ({ result }) => news.push([at, result]) });
			});
			return news;
		});
		const somebody = () => ({
			__typename: "Person",
			id: `${roll(6)}`,
			name: `${roll(4)}`,
			pay: { __typename: "Pay", hour: roll(3) },
			boss: roll(3)
				? { __typename: "Person", id: `${roll(6)}`, name: "B", pay: { __typename: "Pay", hour: 1 } }
				: null,
		});
		for (let step = 0; step < 50; step++) {
			const people = [somebody(), somebody(), somebody()];
			const [id, anyone, layer] = [`${roll(3)}`, `Person:${roll(6)}`, `${roll(3)}`];
			const writePerson: Change = (cache) =>
				cache.writeQuery({ query: person, variables: { id }, data: { person: people[0] } });
			const changes: Change[] = [
				(cache) => cache.writeQuery({ query: team, data: { team: people, lead: people[0] } }),
				writePerson,
				(cache) => cache.evict({ id: anyone }),
				(cache) => cache.modify({ id: anyone, fields: { name: () => `new ${id}` } }),
				(cache) => cache.recordOptimisticTransaction(writePerson, layer),
				(cache) => cache.removeOptimistic(layer),
				(cache) => cache.gc(),
			];
			const change = changes[roll(changes.length)];
			for (const { cache } of kinds) change?.(cache);
			const [ours, theirs] = kinds.map(({ cache }) =>
				questions.map((one) => cache.diff(one).result),
			);
			expect(ours).toEqual(theirs);
			const [news, theirNews] = heard.map((all) => all.splice(0));
			expect(news).toEqual(theirNews);
			told += news?.length ?? 0;
		}
	}
	expect(told).toBeGreaterThan(500);
});
