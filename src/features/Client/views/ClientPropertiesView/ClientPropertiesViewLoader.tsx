import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { type ClientProperty, useClientQuery } from "@/hooks/useClientQuery";
import { screenTarget, useLiveScreens } from "@/hooks/useLiveScreens";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { navigateBack, PROPERTY_UPSERT_ROUTE, useParams } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useClientViewPermissions, useTaxRates } from "../../hooks";
import { ClientPropertiesView } from "./ClientPropertiesView";
import { messages } from "./messages";

const nothing = () => null;

/** All properties of a client. */
export function ClientPropertiesViewLoader() {
	const { formatMessage } = useIntl();
	const { clientId } = useParams("ClientProperties");
	const query = useClientQuery(clientId);
	const view = useRecordScreen({ id: clientId, record: query.data?.client, ...query });
	const { canEditClient } = useClientViewPermissions();
	const defaultTaxRate = useTaxRates().find((rate) => rate.default)?.tax;
	const properties = view.record?.properties ?? [];
	const { edit } = useLiveScreens({
		edit: (property?: ClientProperty) =>
			screenTarget(PROPERTY_UPSERT_ROUTE, {
				clientId,
				...(property && { property: properties.find(({ id }) => id === property.id) ?? property }),
				onSubmitSuccess: navigateBack,
			}),
	});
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
