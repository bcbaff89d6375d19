import "../icons/build";
