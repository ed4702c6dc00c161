export default {
	"features.User.hooks.noEmailAddress": "{name} no puede unirse sin un correo electrónico",
	"features.User.hooks.addItFirst": "También puedes agregarlo después, en la lista del equipo.",
	"features.User.hooks.inviteAnyway": "Invitar de todos modos",
};
