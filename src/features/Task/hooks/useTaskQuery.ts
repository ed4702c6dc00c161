import { useQuery } from "@apollo/client/react";
import { TASK_QUERY } from "@/graphql/documents";
import type { TaskQuery } from "@/graphql/documents/tasks.generated";
import { useAuthorize } from "@/providers/Authorization";

export type TaskRecord = NonNullable<TaskQuery["task"]>;

/** The task with what the person may see of its client; what was fetched ahead is there at once. */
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
