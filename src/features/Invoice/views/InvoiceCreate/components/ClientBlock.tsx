import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { ContentSection } from "@/components/ContentSection";
import { type ClientCreateState, InlineClientCreate, type UpdateClient } from "@/features/Client";
import { SelectClient, useIsPicking } from "@/modules/SelectClientAndProperty";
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

/** Somebody on the list, or a new client who is typed in here. */
export function ClientBlock({
	clientState,
	clientUpdate,
	scrollViewRef,
	hasInitialClient,
}: ClientBlockProps) {
	const { formatMessage } = useIntl();
	const canCreateClients = useAuthorize().can("createClients");
	const { logClientSelectPress, logClientSelected } = useAnalytics();
	const isPicking = useIsPicking("selectedClient");
	const [selectedClient, jobId, visitIds, deposits] = useWatchInvoice({
		name: ["selectedClient", "jobId", "visitIds", "deposits"],
	});
	return (
		<ContentSection
			title={formatMessage(messages.billedToSectionHeading)}
			includeTopSpacing={false}
		>
			{canCreateClients && !selectedClient && !isPicking && !hasInitialClient ? (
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
					// Nobody else pays for this client's work, or with his deposit.
					displayOnly={Boolean(jobId || visitIds?.length || deposits?.length)}
					onClientEditPressCallback={logClientSelectPress}
					onClientSelectedCallback={logClientSelected}
				/>
			)}
		</ContentSection>
	);
}
