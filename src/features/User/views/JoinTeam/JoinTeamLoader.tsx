import { StackActions, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { BackButton } from "@/components/BackButton";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { commonMessages } from "@/intl";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { PERMISSION_PROMPT_ROUTE } from "@/navigation/routes";
import { Banner, buildThemedStyles, EmptyState, tokens } from "@/tessaline";
import { JoinTeam } from "./JoinTeam";
import { messages } from "./messages";
import { useAcceptInvitation } from "./useAcceptInvitation";
import { useInvitedUserQuery } from "./useInvitedUserQuery";
import { useLeaveJoin } from "./useLeaveJoin";

/** Loads who was invited, and leads on once the invitation is accepted. */
export function JoinTeamLoader() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const navigation = useNavigation();
	const { acceptedVia, forcedLogout, invitationCode } = useAuthenticationState();
	const { invitedUser, queryError, loading, refetch } = useInvitedUserQuery(invitationCode);
	const { accept, isAccepting, handleError, bannerErrors } = useAcceptInvitation({
		invitationCode,
		acceptedVia,
		email: invitedUser?.email,
		// The invitation may have been used meanwhile.
		onRefusal: () => void refetch().catch(() => undefined),
	});

	const leave = useLeaveJoin();
	// The service may be signing the user in already.
	const goBack = useCallback(() => isAccepting || leave(), [isAccepting, leave]);
	useHardwareBackButton(goBack);
	const isUsed = Boolean(invitedUser?.accepted);
	useEffect(() => {
		if (isUsed) leave({ toLogin: true });
	}, [isUsed, leave]);

	// A background fetch doesn't remove the form again.
	const [isReady, setIsReady] = useState(!loading);
	if (!isReady && !loading && !isUsed) setIsReady(true);

	const goOn = (name: string) =>
		navigation.dispatch(StackActions.replace(PERMISSION_PROMPT_ROUTE, { name, acceptedVia }));

	// Without an e-mail address the user couldn't sign in afterwards.
	const canJoin = Boolean(acceptedVia && invitationCode && invitedUser?.email);
	const isRefused = isReady && !loading && !canJoin && !queryError;
	return (
		<View style={styles.screen} testID="JoinTeamView">
			<NavigationHeader
				withLogoHeader
				leading={<BackButton color={tokens["color-heading"]} onBack={goBack} />}
			/>
			{isReady && forcedLogout ? (
				<Banner type="notice">{formatMessage(messages.forcedLogout)}</Banner>
			) : null}
			<LoadAndError loading={loading && !isReady} error={queryError} onRetry={refetch} />
			{isReady && canJoin ? (
				<JoinTeam
					company={invitedUser?.companyName ?? undefined}
					name={invitedUser?.name ?? undefined}
					bannerErrors={bannerErrors}
					onAccept={accept}
					onAccepted={goOn}
					onError={handleError}
				/>
			) : null}
			{isRefused && !invitedUser ? (
				<EmptyState icon="clients" description={formatMessage(messages.noInvitation)} />
			) : null}
			{isRefused && invitedUser && !isUsed ? (
				<EmptyState
					icon="email"
					description={formatMessage(messages.noEmailAddress)}
					primaryAction={{
						label: formatMessage(commonMessages.tryAgain),
						onPress: () => void refetch().catch(() => undefined),
					}}
				/>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
