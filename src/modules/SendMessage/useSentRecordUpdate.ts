import type { MutationUpdaterFunction, OperationVariables } from "@apollo/client";
import { useRef } from "react";
import { useReceivedNavigationData } from "@/providers/NavigationData";

// biome-ignore lint/suspicious/noExplicitAny: the previous screen writes it for its own record
type CacheUpdate = MutationUpdaterFunction<any, OperationVariables, any>;

/** Returns a function that reads what the previous screen wants to change in the cache once the message is sent. */
export function useSentRecordUpdate(): () => CacheUpdate | undefined {
	const takeCacheUpdate = useReceivedNavigationData<CacheUpdate>("comms.send.update");
	// It can be taken only once, so it is stored for further attempts.
	const takenDataRef = useRef<{ cacheUpdate?: CacheUpdate }>(undefined);
	return () => {
		takenDataRef.current ??= { cacheUpdate: takeCacheUpdate() };
		return takenDataRef.current.cacheUpdate;
	};
}
