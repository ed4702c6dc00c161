import { useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { TASK_QUERY } from "@/graphql/documents";
import type { TaskQuery } from "@/graphql/documents/tasks.generated";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { useAuthorize } from "@/providers/Authorization";

export type TaskRecord = NonNullable<TaskQuery["task"]>;

/** The task with what the user may see of its client; a prefetched one shows at once. */
export function useTaskQuery(taskId: string) {
	const canViewClients = useAuthorize().can("viewClients");
	const { data, error, loading, refetch } = useQuery(TASK_QUERY, {
		variables: { taskId, canViewClients },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip: !taskId,
	});
	return { data, error, loading, refetch };
}

/** Refetches the task, for every screen that shows it. */
export function useFetchNewestTask(taskId: string): () => Promise<TaskRecord | null | undefined> {
	const canViewClients = useAuthorize().can("viewClients");
	const fetchQuery = useFetchNewest(TASK_QUERY, { taskId, canViewClients });
	return useCallback(async () => (await fetchQuery())?.task, [fetchQuery]);
}
