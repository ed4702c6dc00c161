import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { submitChange } from "@/graphql/submit";
import { useClientAuthorizations } from "@/hooks/useClientQuery";
import type { ClientUpdateAttributes } from "../utils/clientCreate";
import { needsClient } from "../utils/needsClient";
import { UPSERT_CLIENT } from "./upsertClient";

/**
 * Saves a part of a client: what the attributes leave out stays as it is. Rejects as forms expect it.
 * `data.client.clientProperties` answers his newest property.
 */
export function useUpsertClient(clientId = "") {
	const [upsert, { loading }] = useMutation(UPSERT_CLIENT);
	const { canViewSourceAttribution } = useClientAuthorizations();
	const handleSubmit = useCallback(
		async (attributes: ClientUpdateAttributes, id = clientId) =>
			needsClient(
				await submitChange(id, upsert, { clientId: id, attributes, canViewSourceAttribution }),
			),
		[upsert, clientId, canViewSourceAttribution],
	);
	return { loading, handleSubmit };
}
