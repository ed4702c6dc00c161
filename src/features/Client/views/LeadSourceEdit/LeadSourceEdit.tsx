import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { navigateBack, type ParamsOf } from "@/navigation/routes";
import type { ContentOverlayHandle } from "@/tessaline";
import { LeadSourceTypeNames } from "../../components/LeadSource";
import { CreateCustomLeadSourceOverlay } from "./CreateCustomLeadSourceOverlay";
import { LeadSourcesList } from "./LeadSourcesList";
import { isSameLabel, useCustomLeadSourceCreate } from "./useCustomLeadSourceCreate";
import type { LeadSource, useLeadSourcesQuery } from "./useLeadSourcesQuery";

type LeadSourceEditProps = ReturnType<typeof useLeadSourcesQuery> & ParamsOf<"LeadSourceEdit">;

/** Where a client came from: one of the known sources, or one that is created here. */
export function LeadSourceEdit({ onSelectChange, ...sources }: LeadSourceEditProps) {
	const contentOverlayRef = useRef<ContentOverlayHandle>(null);
	const [mutationError, setMutationError] = useState(false);
	/** Ignores a second tap while the screen closes. */
	const hasChosenRef = useRef(false);
	const navigation = useNavigation();

	function handleSelection({ id, isCustom, label }: LeadSource) {
		// If the user left while a new source was being created, nothing is chosen.
		if (hasChosenRef.current || !navigation.isFocused()) return;
		hasChosenRef.current = true;
		const source = { __typename: LeadSourceTypeNames.Custom, id, isCustom, label };
		onSelectChange(isCustom ? { sourceText: "", source } : { sourceText: label });
		navigateBack();
	}

	const { createCustomLeadSource, loadingCreation } = useCustomLeadSourceCreate(
		(leadSource) => {
			contentOverlayRef.current?.close();
			handleSelection(leadSource);
		},
		() => setMutationError(true),
	);
	async function handleCustomLeadSourceCreation(label: string) {
		setMutationError(false);
		const existingSource = sources.leadSources.find((source) => isSameLabel(source.label, label));
		if (!existingSource) return createCustomLeadSource(label);
		contentOverlayRef.current?.close();
		handleSelection(existingSource);
	}

	return (
		<>
			<LeadSourcesList
				{...sources}
				contentOverlayRef={contentOverlayRef}
				onSelect={handleSelection}
			/>
			<CreateCustomLeadSourceOverlay
				contentOverlayRef={contentOverlayRef}
				handleCustomLeadSourceCreation={handleCustomLeadSourceCreation}
				loadingCreation={loadingCreation}
				mutationError={mutationError}
				setMutationError={setMutationError}
			/>
		</>
	);
}
