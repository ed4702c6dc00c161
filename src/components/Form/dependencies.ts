import { createContext, type RefObject, useContext, useEffect } from "react";
import { useLatest } from "@/utils/useLatest";
import type { dependencyNames } from "./messages";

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

interface QueryResult {
	data?: unknown;
	error?: unknown;
	refetch: () => Promise<unknown>;
}

/** The dependency of a form on a query's result. */
export const dependencyOf = (
	name: FormDependency["name"],
	{ data, error, refetch }: QueryResult,
): FormDependency => ({ name, isLoaded: data !== undefined, error, refetch: () => refetch() });

export type DependencyRef = RefObject<FormDependency>;

/** Returns the function that removes the dependency again. */
type RegisterDependency = (dependencyRef: DependencyRef) => () => void;

export const ScreenDependenciesContext = createContext<readonly FormDependency[]>([]);
export const RegisterDependencyContext = createContext<RegisterDependency | undefined>(undefined);

/** Passes the dependencies of a screen to the form inside. */
export const FormDependencies = ScreenDependenciesContext.Provider;

/** Passes the dependency of a field to the form around it. */
export function useFormDependency(dependency: FormDependency): void {
	const register = useContext(RegisterDependencyContext);
	const dependencyRef = useLatest(dependency);
	const hasFailed = !dependency.isLoaded && Boolean(dependency.error);
	// biome-ignore lint/correctness/useExhaustiveDependencies: a failure updates the form's notice
	useEffect(() => register?.(dependencyRef), [register, dependencyRef, hasFailed]);
}
