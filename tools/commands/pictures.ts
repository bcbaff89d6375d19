import "../pictures/build";
