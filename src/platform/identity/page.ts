import type { IdentityCredentials } from "./types";

export interface Login {
	login: string;
	/** Absent for "google-oauth2" and "apple", which check the user themselves. */
	password?: string;
	connection?: string;
}

interface Page {
	message?: string;
	hint?: string;
	onlyPassword: boolean;
}

const box = `border:0; padding:24px 18px; border-radius:20px; width:min(320px, calc(100vw - 36px));
	box-sizing:border-box; background:#fff; color:#101d16; font:400 17px/24px inter-regular, system-ui;`;
const field = `display:block; width:100%; box-sizing:border-box; min-height:48px; margin:8px 0; padding:0 12px;
	border:1px solid #5d7066; border-radius:10px; font:inherit;`;

/** Simulates the identity provider's page. Undefined if it is closed. */
export function askInPage(
	{ message, hint = "", onlyPassword }: Page,
	signIn: (login: Login) => Promise<IdentityCredentials | undefined>,
): Promise<IdentityCredentials | undefined> {
	const dialog = document.createElement("dialog");
	dialog.setAttribute("aria-label", "Identity provider");
	dialog.style.cssText = box;
	dialog.innerHTML = `<form>
		<strong>Identity provider (simulated)</strong>
		<p role="status" style="margin:8px 0"></p>
		<input name="login" type="email" placeholder="E-mail address" required autocomplete="username" style="${field}">
		<input name="password" type="password" placeholder="Password" autocomplete="current-password" style="${field}">
		<button value="Users" style="${field}">Continue</button>
		${onlyPassword ? "" : `<button value="google-oauth2" style="${field}">Continue with Google</button>`}
		<button value="" type="button" style="${field}">Cancel</button>
	</form>`;
	const form = dialog.querySelector("form") as HTMLFormElement;
	const status = dialog.querySelector("[role=status]") as HTMLElement;
	const [login, password] = dialog.querySelectorAll("input");
	status.textContent = message ?? "";
	if (login) login.value = hint;
	document.body.append(dialog);
	dialog.showModal();

	return new Promise((resolve, reject) => {
		const end = (credentials?: IdentityCredentials) => {
			dialog.remove();
			resolve(credentials);
		};
		dialog.addEventListener("cancel", () => end());
		(dialog.querySelector("button[type=button]") as HTMLElement).onclick = () => end();
		form.onsubmit = async (event) => {
			event.preventDefault();
			const connection = (event.submitter as HTMLButtonElement | null)?.value || "Users";
			try {
				const credentials = await signIn({
					login: login?.value ?? "",
					password: password?.value ?? "",
					connection,
				});
				if (credentials) end(credentials);
				else status.textContent = "Wrong e-mail address or password.";
			} catch (error) {
				dialog.remove();
				reject(error);
			}
		};
	});
}
