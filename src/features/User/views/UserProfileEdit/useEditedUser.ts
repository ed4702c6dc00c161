import { useQuery } from "@apollo/client/react";
import { useCallback, useEffect, useMemo } from "react";
import {
	USER_PERMISSION_PRESET_QUERY,
	USER_PROFILE_QUERY,
} from "@/features/TwoFactorAuthentication";
import { UserPermissionPreset } from "@/graphql/enums";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { useUserContext } from "@/providers/User";
import { isNetworkFailure } from "@/utils/network";
import { PROFILE_STORAGE_KEY, readCopy, storeCopy } from "@/utils/storage";

interface UserProfile {
	id: string;
	name: { full: string };
	email?: { raw: string } | null;
	/** Undefined if it isn't loaded, and null if the user has none. */
	phone?: { raw: string } | null;
	isAccountOwner?: boolean;
	contactInfo?: { verifiedPhone: string | null } | null;
	twoFactorDetails?: { temporaryPhone: string | null } | null;
}

export interface EditedUser extends UserProfile {
	/** Undefined if it isn't loaded, and null for a role that isn't a preset. */
	permissionPreset?: UserPermissionPreset | null;
}

interface Options {
	/** Without an id, it is the signed-in user. */
	userId: string | undefined;
	isEditingOwnProfile: boolean;
}

/** Loads a user's profile and role. The user's own profile also opens offline. */
export function useEditedUser({ userId, isEditingOwnProfile }: Options) {
	const { user: signedInUser } = useUserContext();
	// Empty while the signed-in user is still loading.
	const knownUserId = userId ?? signedInUser.id ?? "";

	const profileQuery = useQuery(USER_PROFILE_QUERY, {
		// The service finds the user's own profile without an id, even before the phone knows the id.
		variables: { userId },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const roleQuery = useQuery(USER_PERMISSION_PRESET_QUERY, {
		variables: { userId: knownUserId },
		skip: !knownUserId,
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const { data: profileData, error: profileError, loading: isProfileLoading } = profileQuery;
	const { data: roleData, error: roleError, refetch: refetchRole } = roleQuery;
	useScreenLoadProfiling({ loading: isProfileLoading, data: profileData, error: profileError });

	// The role may have been changed in the web app meanwhile. The form stays during the refetch.
	useRefetchOnFocus({ refetch: refetchRole, hasResult: Boolean(roleData || roleError) });
	useOnAppActiveState(useCallback(() => void refetchRole().catch(() => undefined), [refetchRole]));

	const loadedProfile = profileData?.user;
	useEffect(() => {
		if (loadedProfile && isEditingOwnProfile) storeCopy(PROFILE_STORAGE_KEY, loadedProfile);
	}, [loadedProfile, isEditingOwnProfile]);

	const isOffline = isNetworkFailure(profileError);
	const offlineProfile = useMemo((): UserProfile | undefined => {
		if (!isEditingOwnProfile || !isOffline) return undefined;
		const storedProfile = readCopy<UserProfile>(PROFILE_STORAGE_KEY);
		if (storedProfile) return storedProfile;
		if (!signedInUser.id) return undefined;
		// What the app knows of its user is enough to begin with.
		const { name, email } = signedInUser;
		return { id: knownUserId, name: { full: name }, email: { raw: email ?? "" } };
	}, [isEditingOwnProfile, isOffline, signedInUser, knownUserId]);

	const getPermissionPreset = (): EditedUser["permissionPreset"] => {
		if (roleData) return roleData.userPermissionPreset;
		return isEditingOwnProfile && signedInUser.admin ? UserPermissionPreset.ADMIN : undefined;
	};
	const profile = loadedProfile ?? offlineProfile;
	const user: EditedUser | undefined = profile && {
		...profile,
		permissionPreset: getPermissionPreset(),
	};
	return {
		user,
		error: profileError ?? roleError,
		isProfileLoading,
		isRoleLoading: roleQuery.loading,
		refetchProfile: profileQuery.refetch,
		refetchRole,
	};
}
