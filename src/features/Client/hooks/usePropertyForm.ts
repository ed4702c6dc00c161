import type { ClientProperty } from "@/hooks/useClientQuery";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import { navigateBack, PROPERTY_UPSERT_ROUTE } from "@/navigation/routes";

/** Opens the form for one of the client's properties, or for a new one. It follows refetched `properties`. */
export function usePropertyForm(clientId: string, properties: readonly ClientProperty[] = []) {
	const { openPropertyForm } = useScreensWithCurrentData({
		openPropertyForm(property?: ClientProperty) {
			const newestProperty = properties.find(({ id }) => id === property?.id) ?? property;
			return screenTarget(PROPERTY_UPSERT_ROUTE, {
				clientId,
				...(newestProperty && { property: newestProperty }),
				onSubmitSuccess: navigateBack,
			});
		},
	});
	return { openPropertyForm };
}
