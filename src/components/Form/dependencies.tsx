import {
	createContext,
	type RefObject,
	useCallback,
	useContext,
	useEffect,
	useRef,
	useState,
} from "react";
import { useIntl } from "react-intl";
import { StyleSheet } from "react-native";
import { Announced, Text, tokens } from "@/tessaline";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { isDeviceOnline } from "@/utils/network";
import { pause } from "@/utils/pause";
import { useLatest } from "@/utils/useLatest";
import { dependencyNames, messages } from "./messages";

/** Data that decides what a form saves. While it is missing, the form would save an empty value that nobody chose. */
export interface FormDependency {
	/** How the missing data is named to the user. */
	name: keyof typeof dependencyNames;
	isLoaded: boolean;
	/** Why the data couldn't be loaded. Undefined while it is loading. */
	error: unknown;
	refetch: () => Promise<unknown>;
	/** The form's validation requires this data, so the user isn't asked whether to go on without it. */
	isValidated?: boolean;
}

/** Makes a `FormQuestion` of a query's result. */
export const dependencyOf = (
	name: FormDependency["name"],
	{ data, error, refetch }: { data?: unknown; error?: unknown; refetch: () => Promise<unknown> },
): FormDependency => ({ name, isLoaded: data !== undefined, error, refetch: () => refetch() });

type DependencyRef = RefObject<FormDependency>;

const DependenciesContext = createContext<readonly FormDependency[]>([]);
const RegisterContext = createContext<((question: DependencyRef) => () => void) | undefined>(
	undefined,
);

/** Passes the questions of a screen to the form inside. */
export const FormDependencies = DependenciesContext.Provider;

/** Passes a question of a field to the form around it. */
export function useFormDependency(question: FormDependency): void {
	const register = useContext(RegisterContext);
	const held = useLatest(question);
	const hasFailed = !question.isLoaded && Boolean(question.error);
	// biome-ignore lint/correctness/useExhaustiveDependencies: a failure updates the form's notice
	useEffect(() => register?.(held), [register, held, hasFailed]);
}

/** Loaded data reaches the fields only with the next renders. */
async function untilDrawn(areAnswered: () => boolean): Promise<void> {
	for (let looks = 0; looks < 20 && !areAnswered(); looks++) await pause(25);
	await pause(0);
}

/** Before a save, loads what the form is still missing, or asks the user whether to go on without it. */
export function useDependencies() {
	const { formatMessage, formatList } = useIntl();
	const given = useContext(DependenciesContext);
	const latestGiven = useLatest(given);
	const fields = useRef(new Set<DependencyRef>());
	const [ofFields, setOfFields] = useState<readonly FormDependency[]>([]);
	const register = useCallback((question: DependencyRef) => {
		const tell = () => setOfFields([...fields.current].map(({ current }) => current));
		fields.current.add(question);
		tell();
		return () => {
			fields.current.delete(question);
			tell();
		};
	}, []);

	const namesOf = (questions: readonly FormDependency[]) =>
		formatList([...new Set(questions.map(({ name }) => formatMessage(dependencyNames[name])))]);
	const latestNames = useLatest(namesOf);
	const failed = [...given, ...ofFields].filter(({ isLoaded, error }) => !isLoaded && error);
	const notice = (
		<Announced style={failed.length > 0 && styles.notice}>
			{failed.length > 0 && (
				<Text level="textSupporting" align="center">
					{formatMessage(messages.notLoaded, { names: namesOf(failed) })}
				</Text>
			)}
		</Announced>
	);

	const settle = (): Promise<boolean> | undefined => {
		const open = () =>
			[...latestGiven.current, ...[...fields.current].map(({ current }) => current)].filter(
				({ isLoaded }) => !isLoaded,
			);
		// Without a connection the save itself tells the user.
		if (!open().length || !isDeviceOnline()) return undefined;
		const ask = async () => {
			const asked = await Promise.allSettled(open().map(({ refetch }) => refetch()));
			if (asked.some(({ status }) => status === "fulfilled"))
				await untilDrawn(() => open().length === 0);
			const unknown = open().filter(({ isValidated }) => !isValidated);
			return (
				!unknown.length ||
				askForConfirmation({
					title: formatMessage(messages.goOnWithout, { names: latestNames.current(unknown) }),
					description: formatMessage(messages.goOnWithoutDetails),
					cancel: formatMessage(messages.goBack),
					confirm: formatMessage(messages.goOn),
				})
			);
		};
		return ask();
	};
	return { notice, settle, register };
}

const styles = StyleSheet.create({ notice: { paddingBottom: tokens["space-small"] } });

export const FieldDependencies = RegisterContext.Provider;
