import type { ClientProperty } from "@/hooks/useClientQuery";
import { screenTarget, useLiveScreens } from "@/hooks/useLiveScreens";
import { navigateBack, PROPERTY_UPSERT_ROUTE } from "@/navigation/routes";

/** Opens the form for one of the client's properties, or for a new one. It follows refetched `properties`. */
export function usePropertyForm(clientId: string, properties: readonly ClientProperty[] = []) {
	const { openPropertyForm } = useLiveScreens({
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
