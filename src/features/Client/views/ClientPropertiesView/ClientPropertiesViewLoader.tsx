import { type RouteProp, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { type ClientProperty, useClientQuery } from "@/hooks/useClientQuery";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { navigateBack, open, PROPERTY_UPSERT_ROUTE, type RouteParams } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useClientViewPermissions, useTaxRates } from "../../hooks";
import { ClientPropertiesView } from "./ClientPropertiesView";
import { messages } from "./messages";

const nothing = () => null;

/** All properties of a client. */
export function ClientPropertiesViewLoader() {
	const { formatMessage } = useIntl();
	const { params } =
		useRoute<
			RouteProp<{ ClientProperties: RouteParams["ClientProperties"] }, "ClientProperties">
		>();
	const { clientId } = params;
	const query = useClientQuery(clientId);
	const view = useRecordScreen({ id: clientId, record: query.data?.client, ...query });
	const { canEditClient } = useClientViewPermissions();
	const defaultTaxRate = useTaxRates().find((rate) => rate.default)?.tax;
	const edit = useCallback(
		(property?: ClientProperty) =>
			open(PROPERTY_UPSERT_ROUTE, {
				clientId,
				...(property && { property }),
				onSubmitSuccess: navigateBack,
			}),
		[clientId],
	);
	return (
		<>
			<NavigationHeader
				title={formatMessage(messages.properties)}
				action={
					canEditClient ? (
						<IconButton
							name="plus2"
							color="heading"
							accessibilityLabel={formatMessage(messages.addA11yLabel)}
							onPress={() => edit()}
						/>
					) : (
						nothing
					)
				}
			/>
			<LoadAndError loading={view.isLoading} {...view.problem} />
			{view.record ? (
				<ClientPropertiesView
					properties={view.record.properties}
					defaultTaxRate={defaultTaxRate}
					onEdit={canEditClient ? edit : undefined}
				/>
			) : null}
		</>
	);
}
