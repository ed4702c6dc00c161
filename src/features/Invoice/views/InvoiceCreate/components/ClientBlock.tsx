import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import { type ClientCreateState, InlineClientCreate, type UpdateClient } from "@/features/Client";
import { SelectClient, useIsSelectionLoading } from "@/modules/SelectClientAndProperty";
import { useAuthorize } from "@/providers/Authorization";
import type { FormScrollView } from "@/tessaline";
import { useWatchInvoice } from "../formState";
import { messages } from "../messages";
import { useAnalytics } from "../useAnalytics";

export interface ClientBlockProps {
	clientState: ClientCreateState;
	clientUpdate: UpdateClient;
	scrollViewRef: RefObject<FormScrollView | null>;
	hasInitialClient: boolean;
}

/** Selects an existing client, or takes the details of a new one. */
export function ClientBlock({
	clientState,
	clientUpdate,
	scrollViewRef,
	hasInitialClient,
}: ClientBlockProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { logClientSelectPress, logClientSelected } = useAnalytics();
	const isSelectionLoading = useIsSelectionLoading("selectedClient");
	const [selectedClient, jobId, visitIds, deposits] = useWatchInvoice({
		name: ["selectedClient", "jobId", "visitIds", "deposits"],
	});
	const hasClient = selectedClient || isSelectionLoading || hasInitialClient;
	return (
		<ContentSection
			title={formatMessage(messages.billedToSectionHeading)}
			includeTopSpacing={false}
		>
			{!hasClient && can("createClients") ? (
				<InlineClientCreate
					state={clientState}
					update={clientUpdate}
					scrollViewRef={scrollViewRef}
					onClientEditPressCallback={logClientSelectPress}
					onClientSelectedCallback={logClientSelected}
				/>
			) : (
				<SelectClient
					required={formatMessage(messages.clientValidationError)}
					// The job, the visits and the deposits belong to this client, so no other one can be selected.
					displayOnly={Boolean(jobId || visitIds?.length || deposits?.length)}
					onClientEditPressCallback={logClientSelectPress}
					onClientSelectedCallback={logClientSelected}
				/>
			)}
		</ContentSection>
	);
}
