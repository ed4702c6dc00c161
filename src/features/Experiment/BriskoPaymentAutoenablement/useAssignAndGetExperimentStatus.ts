import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useContext, useEffect, useState } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { device } from "@/platform/device";
import { SessionContext } from "@/providers/Session";
import type {
	AssignAndGetExperimentStatusDocument,
	AssignAndGetExperimentStatusMutation,
} from "./useAssignAndGetExperimentStatus.generated";

export const ASSIGN_AND_GET_EXPERIMENT_STATUS_MUTATION: AssignAndGetExperimentStatusDocument = gql`
	mutation AssignAndGetExperimentStatus($name: String!, $mobileAppVersion: String!) {
		assignAndGetExperimentStatus(name: $name, mobileAppVersion: $mobileAppVersion) {
			experiment {
				inExperiment
				name
				variation
				variationMembership {
					name
					createdAt
					updatedAt
				}
			}
		}
	}
`;

export const BPAY_AUTOENABLE = "brisko_payments_autoenable";

/** The experiments that the app may ask about. */
export const experimentReadyConfig: Record<string, boolean | undefined> = {
	[BPAY_AUTOENABLE]: true,
	job_direct_to_visit: true,
};

interface ExperimentStatus {
	/** Stays true if the request fails. */
	isLoading: boolean;
	inExperiment?: boolean;
	name: string;
	variation?: string;
	/** When the user joined the variation. */
	variationMembership?: { name: string; createdAt: Date; updatedAt: Date };
}

function toExperimentStatus(
	response: AssignAndGetExperimentStatusMutation,
	requestedName: string,
): ExperimentStatus {
	const experiment = response.assignAndGetExperimentStatus?.experiment;
	const membership = experiment?.variationMembership;
	return {
		isLoading: false,
		inExperiment: experiment?.inExperiment,
		name: experiment?.name ?? requestedName,
		variation: experiment?.variation,
		variationMembership: membership
			? {
					name: membership.name,
					createdAt: new Date(membership.createdAt),
					updatedAt: new Date(membership.updatedAt),
				}
			: undefined,
	};
}

/** Lets the service assign the user to an experiment, and returns the result. */
export function useAssignAndGetExperimentStatus(name: string): ExperimentStatus {
	const isReady = Boolean(experimentReadyConfig[name]);
	const [status, setStatus] = useState<ExperimentStatus>();
	const [assign] = useMutation(ASSIGN_AND_GET_EXPERIMENT_STATUS_MUTATION);
	const userId = useContext(SessionContext).session?.userId;

	useEffect(() => {
		setStatus(undefined);
		if (!isReady || !userId) return;
		let isCurrent = true;
		apolloFormSubmitPromise(() =>
			assign({ variables: { name, mobileAppVersion: device.appVersion() } }),
		)
			.then((response) => {
				if (isCurrent) setStatus(toExperimentStatus(response, name));
			})
			// Without a response the reminder isn't shown this time.
			.catch(() => undefined);
		return () => {
			isCurrent = false;
		};
	}, [name, isReady, userId, assign]);

	if (isReady && status) return status;
	return { isLoading: isReady, inExperiment: false, name, variation: "" };
}
