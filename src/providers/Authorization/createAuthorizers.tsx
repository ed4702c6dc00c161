import {
	createContext,
	type PropsWithChildren,
	type ReactNode,
	useCallback,
	useContext,
	useMemo,
} from "react";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { type Capabilities, type CapabilityInput, capabilityFactory } from "./capabilities";

interface AuthorizationRule<Name extends string = string> {
	name: Name;
	condition: (capabilities: Capabilities) => boolean | undefined;
}

export const createAuthorizationRule = <Name extends string>(
	name: Name,
	condition: AuthorizationRule["condition"],
): AuthorizationRule<Name> => ({ name, condition });

/** Returns a function that evaluates a rule by name. Unknown names give false. */
export function createCan<Name extends string>(
	rules: readonly AuthorizationRule<Name>[],
	input: CapabilityInput,
) {
	const conditions = new Map<string, AuthorizationRule["condition"]>(
		rules.map(({ name, condition }) => [name, condition]),
	);
	const capabilities = capabilityFactory(input);
	return (name: Name): boolean => Boolean(conditions.get(name)?.(capabilities));
}

export function createAuthorizers<Name extends string>(
	authorizationRules: readonly AuthorizationRule<Name>[],
) {
	const AuthorizationContext = createContext<{ can(name: Name): boolean } | undefined>(undefined);
	AuthorizationContext.displayName = "AuthorizationContext";

	function useAuthorizeContext() {
		const context = useContext(AuthorizationContext);
		if (!context) throw new Error("useAuthorize must be used within an AuthorizationProvider");
		return context;
	}

	/** Provides the signed-in user's permissions. */
	function AuthorizationProvider({ children }: PropsWithChildren) {
		const { features, restFeatures, labs } = useAccountContext();
		const { admin, accountOwner, permissions } = useUserContext().user;
		// Memoised, since screens refetch when this changes.
		const value = useMemo(() => {
			const input = {
				features,
				isAccountAdmin: admin,
				isAccountOwner: accountOwner,
				permissions,
				restFeatures,
				labs,
			};
			return { can: createCan(authorizationRules, input) };
		}, [features, admin, accountOwner, permissions, restFeatures, labs]);
		return <AuthorizationContext value={value}>{children}</AuthorizationContext>;
	}

	function useAuthorize() {
		const context = useAuthorizeContext();
		/** With several names, one granted permission is enough unless `requireAll` is set. */
		const can = useCallback(
			(names: Name | readonly Name[], { requireAll = false } = {}): boolean => {
				if (typeof names === "string") return context.can(names);
				return requireAll ? names.every(context.can) : names.some(context.can);
			},
			[context],
		);
		return useMemo(() => ({ can }), [can]);
	}

	interface AuthorizeProps {
		can: Name | readonly Name[];
		requireAll?: boolean;
		/** Shown to users without the permission. */
		fallback?: ReactNode;
	}

	function Authorize({
		can: names,
		requireAll,
		fallback,
		children,
	}: PropsWithChildren<AuthorizeProps>) {
		const { can } = useAuthorize();
		return can(names, { requireAll }) ? children : fallback;
	}

	return {
		AuthorizationContext,
		AuthorizationProvider,
		Authorize,
		authorizationRules,
		useAuthorize,
		useAuthorizeContext,
	};
}
