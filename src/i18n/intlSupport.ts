// The phone's JavaScript engine has no plural rules of its own.
import "intl-pluralrules";
