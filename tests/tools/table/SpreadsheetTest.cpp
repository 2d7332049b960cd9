/*
 * Fetches a table through a web double that answers at once with a prepared reply, and checks the
 * request, the rows and the wording of failures. GetTable keeps the request in Sent and returns
 * the rows as JSON text; Failure turns the error into text. Several tests make sure that address
 * and password stay out of messages.
 */
#include "table/Spreadsheet.h"

#include <gmock/gmock.h>

#include "engine/describe/Json.h"
#include "engine/web/QuietWeb.h"

namespace table {
namespace {

using engine::web::Answer;
using engine::web::Request;
using testing::AllOf;
using testing::HasSubstr;
using testing::Not;
using testing::StartsWith;

struct SpreadsheetTest : testing::Test {
  std::string GetTable(Answer answer, float timeout = 20) {
    engine::web::QuietWeb web(Main, [&](const Request& request) {
      Sent = request;
      return answer;
    });
    const SpreadsheetConnection connection(
        web, {"https://tables.example.org/exec", "sheet 7", "open&sesame", timeout});
    return engine::describe::ToJson(Spreadsheet(connection).GetTable("Prices"));
  }
  std::string Failure(const Answer& answer, float timeout = 20) {
    try {
      // The prefix marks a call that succeeded, so its rows can't pass for an error message.
      return "no failure: " + GetTable(answer, timeout);
    } catch (const engine::Error& error) {
      return error.what();
    }
  }

  engine::threads::MainThread Main;
  Request Sent;
};

TEST_F(SpreadsheetTest, PostsAFormAndTakesTheRows) {
  EXPECT_EQ(GetTable({200, "", R"({"List": [{"Cup": 2}, {"Cup": 3}]})"}),
            R"({"List":[{"Cup":2},{"Cup":3}]})");
  EXPECT_EQ(Sent.Method, engine::web::Method::POST);
  EXPECT_EQ(Sent.ContentType, "application/x-www-form-urlencoded");
  // The space and the ampersand have to be escaped. A bare & would end the password early and
  // begin another field.
  EXPECT_EQ(Sent.Body, "action=GetTableMapped&type=Prices&ssid=sheet%207&pass=open%26sesame");
  EXPECT_EQ(Sent.TimeLimit, 20);
}

TEST_F(SpreadsheetTest, FailsWithoutAWholeTable) {
  // The text breaks off within the second row. The first row alone must not pass for the table.
  EXPECT_THAT(Failure({200, "", R"({"List": [{"Cup": 2}, {"Cu)"}), Not(StartsWith("no failure")));
  EXPECT_THAT(Failure({200, "", R"({"error": "wrong password"})"}), HasSubstr("without a list"));
  EXPECT_EQ(Failure({500, "The server answered with status 500", {}}),
            "Connection error after 0.0 seconds: The server answered with status 500");
  EXPECT_THAT(Failure({0, "Could not resolve host: tables.example.org", {}}),
              AllOf(StartsWith("Connection error after "), Not(HasSubstr("example"))));
  // A failed answer counts as a time-out once the limit is used up, here 0 seconds; with the limit
  // of 20 it is a connection error.
  EXPECT_EQ(Failure({0, "Operation timed out", {}}, 0), "Time out: 0.0");
}

TEST_F(SpreadsheetTest, AMistakeInTheSettingsDoesNotShowThePassword) {
  EXPECT_EQ(ReadSettings(R"({"Url": "https://tables.example.org", "Password": "sesame"})").Password,
            "sesame");
  // The first text lacks its closing quote, the second has a word where a number belongs. A
  // parser's message could quote either.
  for (const char* json : {R"({"Password": "sesame)", R"({"Password": "a", "Timeout": "sesame"})"}) {
    try {
      ReadSettings(json);
      ADD_FAILURE() << json;
    } catch (const engine::Error& error) {
      EXPECT_THAT(error.what(), Not(HasSubstr("sesame")));
    }
  }
}

TEST_F(SpreadsheetTest, SendsThePasswordOnlyOverHttps) {
  engine::web::QuietWeb web(Main);
  // The constructor refuses the address, so no request with the password is made.
  EXPECT_THROW(SpreadsheetConnection(web, {"http://tables.example.org", "7", "sesame"}),
               engine::ArgumentError);
}

}  // namespace
}  // namespace table
