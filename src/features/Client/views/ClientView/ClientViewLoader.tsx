import { type RouteProp, useRoute } from "@react-navigation/native";
import { useMemo } from "react";
import { ErrorBanner } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { useVoiceAITabNavAnimationEnabled } from "@/hooks/useVoiceAITabNavAnimationEnabled";
import type { RouteParams } from "@/navigation/routes";
import { isNetworkFailure } from "@/utils/network";
import { ClientContactOptions, getClientPhones } from "../../components/ClientContactOptions";
import { useClientQuery, useQuietRefetch, useTaxRates } from "../../hooks";
import { ClientPlaceholder } from "./ClientPlaceholder";
import { ClientView } from "./ClientView";
import { useClientViewPermissions } from "./useClientViewPermissions";

/** Fetches the client, with what the person may see of him. */
export function ClientViewLoader() {
	const { params } = useRoute<RouteProp<{ ClientView: RouteParams["ClientView"] }>>();
	const { clientId, screen, displayPropertyId } = params ?? {};
	const { data, error, loading, refetch } = useClientQuery(clientId);
	const client = data?.client;
	// What else the screen asks for follows once the client stands.
	const taxRates = useTaxRates({ skip: !client });
	const refetchClient = useQuietRefetch(refetch);
	const permissions = useClientViewPermissions();
	const tabNavAnimationEnabled = useVoiceAITabNavAnimationEnabled();
	const phones = client?.phones;
	const clientNumbers = useMemo(() => getClientPhones(phones), [phones]);

	useScreenLoadProfiling({ loading, data, error });
	useRefetchOnFocus({ refetch, hasResult: Boolean(data || error) });
	useVoiceAIRefresh(refetchClient);

	// Without a network the app says so by itself, and the client is there all the same.
	const isToldElsewhere = Boolean(client) && isNetworkFailure(error);
	const isUnknown = Boolean(data) && !client;
	return (
		<>
			<NavigationHeader
				withStickyOverviewHeader
				action={<ClientContactOptions clientNumbers={clientNumbers} />}
			/>
			<ErrorBanner error={isToldElsewhere ? undefined : (error ?? isUnknown)} />
			{loading && !client ? <ClientPlaceholder /> : null}
			{client ? (
				<ClientView
					client={client}
					screen={screen}
					defaultTaxRate={taxRates?.find((rate) => rate.default)?.tax}
					permissions={permissions}
					displayPropertyId={displayPropertyId}
					refetchClient={refetchClient}
					tabNavAnimationEnabled={tabNavAnimationEnabled}
				/>
			) : null}
		</>
	);
}
