import type { InMemoryCache } from "@apollo/client";

/**
 * Wraps the shared cache for another client. Each client numbers its optimistic layers from 1. Without a prefix, an
 * answer to one client would remove another client's layer.
 */
export function withLayerPrefix(cache: InMemoryCache, prefix: string): InMemoryCache {
	const addPrefix = (id: unknown) => (typeof id === "string" ? `${prefix}${id}` : id) as never;
	const overrides: Partial<InMemoryCache> = {
		recordOptimisticTransaction: (run, id) => cache.recordOptimisticTransaction(run, addPrefix(id)),
		removeOptimistic: (id) => cache.removeOptimistic(addPrefix(id)),
		batch: ({ optimistic, removeOptimistic, ...rest }) =>
			cache.batch({
				...rest,
				optimistic: addPrefix(optimistic),
				removeOptimistic: addPrefix(removeOptimistic),
			}),
	};
	return new Proxy(cache, {
		get(target, name) {
			const value = Reflect.get(overrides, name) ?? Reflect.get(target, name);
			return typeof value === "function" ? value.bind(target) : value;
		},
	});
}
