import { useState } from "react";
import { useClientQuery } from "@/hooks/useClientQuery";
import type { ParamsOf } from "@/navigation/routes";
import { useEncodedUserId, useUserContext } from "@/providers/User";
import { buildAssessment } from "../../utils/assessment";
import type { RequestCreateFormState } from "./formState";

/** The form's initial values; what is fetched later doesn't change them. */
export function useInitialRequest({
	clientId,
	...freeTime
}: NonNullable<ParamsOf<"RequestCreate">>) {
	const { user } = useUserContext();
	const userId = useEncodedUserId();
	const { data, error, loading, refetch } = useClientQuery(clientId);
	const [initialRequest, setInitialRequest] = useState<RequestCreateFormState>();
	const client = data?.client ?? undefined;
	if (!initialRequest && (!clientId || client))
		setInitialRequest({
			client: client && {
				id: client.id,
				name: client.name,
				secondaryName: client.secondaryName,
				isCompany: client.isCompany,
				isLead: client.isLead,
				clientProperties: client.clientProperties,
			},
			assessment: buildAssessment({
				...freeTime,
				currentUser: { id: userId, name: user.name },
			}),
			lineItems: [],
		});
	return { initialRequest, loading, error, refetch };
}
