import type { InMemoryCache } from "@apollo/client";

/**
 * Wraps the shared cache for another client. Each client numbers its optimistic layers from 1. Without a prefix, an
 * answer to one client would remove another client's layer.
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
