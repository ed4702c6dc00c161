import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useParams } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useClientViewPermissions, usePropertyForm, useTaxRates } from "../../hooks";
import { ClientPropertiesView } from "./ClientPropertiesView";
import { messages } from "./messages";

/** All properties of a client. */
export function ClientPropertiesViewLoader() {
	const { formatMessage } = useIntl();
	const { clientId } = useParams("ClientProperties");
	const query = useClientQuery(clientId);
	const view = useRecordScreen({ id: clientId, record: query.data?.client, ...query });
	const { canEditClient } = useClientViewPermissions();
	const defaultTaxRate = useTaxRates().find((rate) => rate.default)?.tax;
	const { openPropertyForm } = usePropertyForm(clientId, view.record?.properties);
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
							onPress={() => openPropertyForm()}
						/>
					) : undefined
				}
				showBriskoAiIcon={false}
			/>
			<LoadAndError loading={view.isLoading} {...view.problem} />
			{view.record ? (
				<ClientPropertiesView
					properties={view.record.properties}
					defaultTaxRate={defaultTaxRate}
					onEdit={canEditClient ? openPropertyForm : undefined}
				/>
			) : null}
		</>
	);
}
