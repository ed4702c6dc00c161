import { useCallback, useContext, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet } from "react-native";
import { Announced, Text, tokens } from "@/tessaline";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { isDeviceOnline } from "@/utils/network";
import { pause } from "@/utils/pause";
import { useLatest } from "@/utils/useLatest";
import { type DependencyRef, type FormDependency, ScreenDependenciesContext } from "./dependencies";
import { dependencyNames, messages } from "./messages";

const RENDER_CHECKS = 20;
const RENDER_CHECK_MS = 25;

/** Loaded data reaches the fields only with the next renders. */
async function waitUntilRendered(isRendered: () => boolean): Promise<void> {
	for (let checks = 0; checks < RENDER_CHECKS && !isRendered(); checks++) {
		await pause(RENDER_CHECK_MS);
	}
	await pause(0);
}

const readDependencies = (refs: ReadonlySet<DependencyRef>): FormDependency[] =>
	[...refs].map(({ current }) => current);

/** Before a save, loads what the form is still missing, or asks the user whether to go on without it. */
export function useMissingData() {
	const { formatMessage, formatList } = useIntl();
	const screenDependencies = useContext(ScreenDependenciesContext);
	const latestScreenDependencies = useLatest(screenDependencies);
	const fieldDependencyRefs = useRef(new Set<DependencyRef>());
	/** The fields' dependencies, as the notice shows them. */
	const [fieldDependencies, setFieldDependencies] = useState<readonly FormDependency[]>([]);

	const registerDependency = useCallback((dependencyRef: DependencyRef) => {
		const refs = fieldDependencyRefs.current;
		refs.add(dependencyRef);
		setFieldDependencies(readDependencies(refs));
		return () => {
			refs.delete(dependencyRef);
			setFieldDependencies(readDependencies(refs));
		};
	}, []);

	const listNames = (dependencies: readonly FormDependency[]) => {
		const names = dependencies.map(({ name }) => formatMessage(dependencyNames[name]));
		return formatList([...new Set(names)]);
	};
	const latestListNames = useLatest(listNames);

	const failedDependencies = [...screenDependencies, ...fieldDependencies].filter(
		({ isLoaded, error }) => !isLoaded && error,
	);
	const hasFailed = failedDependencies.length > 0;
	const notice = (
		<Announced style={hasFailed && styles.notice}>
			{hasFailed && (
				<Text level="textSupporting" align="center">
					{formatMessage(messages.notLoaded, { names: listNames(failedDependencies) })}
				</Text>
			)}
		</Announced>
	);

	const findMissing = () => {
		const dependencies = [
			...latestScreenDependencies.current,
			...readDependencies(fieldDependencyRefs.current),
		];
		return dependencies.filter(({ isLoaded }) => !isLoaded);
	};

	async function loadOrConfirm(): Promise<boolean> {
		const refetches = await Promise.allSettled(findMissing().map(({ refetch }) => refetch()));
		if (refetches.some(({ status }) => status === "fulfilled")) {
			await waitUntilRendered(() => findMissing().length === 0);
		}
		const stillMissing = findMissing().filter(({ isValidated }) => !isValidated);
		if (stillMissing.length === 0) return true;
		return askForConfirmation({
			title: formatMessage(messages.goOnWithout, { names: latestListNames.current(stillMissing) }),
			description: formatMessage(messages.goOnWithoutDetails),
			cancel: formatMessage(messages.goBack),
			confirm: formatMessage(messages.goOn),
		});
	}

	/** Resolves with whether to save. Returns undefined if the form can be saved at once. */
	function loadMissingData(): Promise<boolean> | undefined {
		// Without a connection the save itself tells the user.
		if (findMissing().length === 0 || !isDeviceOnline()) return undefined;
		return loadOrConfirm();
	}

	return { notice, loadMissingData, registerDependency };
}

const styles = StyleSheet.create({ notice: { paddingBottom: tokens["space-small"] } });
