/** What every form takes as an email address: the service that gets it knows better which ones exist. */
export const EMAIL_ADDRESS = /^[\w.%+'-]+@[A-Za-z\d.-]+\.[A-Za-z]{2,}$/;
