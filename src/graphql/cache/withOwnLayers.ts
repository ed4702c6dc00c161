import type { InMemoryCache } from "@apollo/client";

/**
 * The shared cache for one more client. Each client numbers what it guesses from one, so without a prefix
 * the answer that one of them gets would wipe another's waiting write off the screen.
 */
export function withOwnLayers(cache: InMemoryCache, prefix: string): InMemoryCache {
	const own = (id: unknown) => (typeof id === "string" ? `${prefix}${id}` : id) as never;
	const changed: Partial<InMemoryCache> = {
		recordOptimisticTransaction: (run, id) => cache.recordOptimisticTransaction(run, own(id)),
		removeOptimistic: (id) => cache.removeOptimistic(own(id)),
		batch: ({ optimistic, removeOptimistic, ...rest }) =>
			cache.batch({
				...rest,
				optimistic: own(optimistic),
				removeOptimistic: own(removeOptimistic),
			}),
	};
	return new Proxy(cache, {
		get(target, name) {
			const value = Reflect.get(changed, name) ?? Reflect.get(target, name);
			return typeof value === "function" ? value.bind(target) : value;
		},
	});
}
